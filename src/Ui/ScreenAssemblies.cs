using System.Reflection;

namespace ZarnGame.Ui;

/// <summary>
/// The assemblies that hold screens, their scenes and what belongs to them, from the lowest up. What is found by type may stand in any of them,
/// also in those that this one can't refer to. The players' packages leave out <c>Unseen</c>.
/// </summary>
public static class ScreenAssemblies
{
    private static readonly string[] Names = ["Ui", "Battle", "Client", "Unseen"];

    public static IReadOnlyList<Assembly> All { get; } = [.. Names.Where(IsShipped).Select(Assembly.Load)];

    public static IEnumerable<Type> Types => All.SelectMany(static assembly => assembly.GetTypes());

    /// <summary>A new instance of every concrete class that implements or derives from <typeparamref name="T"/>.</summary>
    public static IReadOnlyList<T> Instances<T>() => [.. All.SelectMany(static assembly => assembly.Instances<T>())];

    /// <inheritdoc cref="Declarations.MarkedMethods"/>
    public static IEnumerable<(TAttribute Mark, MethodInfo Method)> MarkedMethods<TAttribute>() where TAttribute : Attribute =>
        All.SelectMany(static assembly => assembly.MarkedMethods<TAttribute>());

    private static bool IsShipped(string name) => name != "Unseen" || File.Exists(Path.Combine(AppContext.BaseDirectory, $"{name}.dll"));
}
