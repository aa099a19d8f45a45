using System.Collections.Concurrent;

namespace ZarnGame.Game;

/// <summary>The screens that explorers have seen and the requests that they have sent. Explorers on several threads share one.</summary>
public sealed class ExplorerCoverage
{
    private const int FirstTesterCode = 19999;

    private readonly ConcurrentDictionary<Type, bool> reached = [];
    private readonly ConcurrentDictionary<string, bool> views = [];

    public IEnumerable<string> UnseenScreens =>
        Unreached(ScreenAssemblies.Types.Where(static type => type.IsSubclassOf(typeof(UIBase)) && !type.IsAbstract));

    public IEnumerable<string> UnsentRequests =>
        Unreached(OperationClient.RequestTypes.Where(static request => request.Key < FirstTesterCode).Select(static request => request.Value));

    /// <summary>Whether this view is new to all explorers.</summary>
    internal bool IsNewView(string view) => views.TryAdd(view, true);

    public bool HasReached<T>() => reached.ContainsKey(typeof(T));

    /// <summary>Counts the object's class and its base classes as reached.</summary>
    internal void Add(object screenOrMessage)
    {
        var type = screenOrMessage.GetType();
        while (type is not null && reached.TryAdd(type, true)) type = type.BaseType;
    }

    private IEnumerable<string> Unreached(IEnumerable<Type> types) =>
        types.Where(type => !reached.ContainsKey(type)).Select(static type => type.Name).Distinct().Order(StringComparer.Ordinal);
}
