using System.Collections.Concurrent;
using System.Reflection;

namespace ZarnGame;

/// <summary>Makes objects of the classes that tables name.</summary>
public static class ClassByName
{
    /// <param name="fullName">The class name with its namespace.</param>
    /// <returns>null if the class is unknown or not a <c>T</c>.</returns>
    public static T? Make<T>(string fullName) where T : class => (T?)Known<T>.Constructors.GetOrAdd(fullName, Find<T>)?.Invoke();

    private static ConstructorInvoker? Find<T>(string fullName) =>
        typeof(T).Assembly.GetType(fullName) is { IsAbstract: false } type && type.IsAssignableTo(typeof(T)) && type.GetConstructor([]) is { } constructor
            ? ConstructorInvoker.Create(constructor)
            : null;

    private static class Known<T>
    {
        public static readonly ConcurrentDictionary<string, ConstructorInvoker?> Constructors = [];
    }
}
