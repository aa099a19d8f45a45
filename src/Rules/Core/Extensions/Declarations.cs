using System.Reflection;

namespace ZarnGame;

/// <summary>Finds what features declare in their own folders, so that no central list names them.</summary>
public static class Declarations
{
    /// <summary>A new instance of every concrete class that implements or derives from <typeparamref name="T"/>, ordered by name.</summary>
    public static List<T> Instances<T>(this Assembly assembly) =>
    [
        .. assembly.GetTypes().Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T))).OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (T)Activator.CreateInstance(type, nonPublic: true)!),
    ];

    /// <summary>The methods of static classes that carry the attribute, private ones included.</summary>
    public static IEnumerable<(TAttribute Mark, MethodInfo Method)> MarkedMethods<TAttribute>(this Assembly assembly) where TAttribute : Attribute =>
        from type in assembly.GetTypes()
        where type is { IsAbstract: true, IsSealed: true }
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        from mark in method.GetCustomAttributes<TAttribute>()
        select (mark, method);
}
