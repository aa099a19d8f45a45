using System.Reflection;

namespace ZarnGame.Ui;

/// <summary>Screen elements by the names of their classes, as lessons, tables and other features write them.</summary>
public static class ElementClasses
{
    private static readonly Dictionary<string, Type> Known = ScreenAssemblies.Types
        .Where(static type => type.IsSubclassOf(typeof(UIBase)) && !type.IsAbstract)
        .ToDictionary(static type => type.Name, StringComparer.Ordinal);

    public static IEnumerable<string> Names => Known.Keys;

    public static Type? Find(string name) => Known.GetValueOrDefault(name);

    public static bool HasRole(this Type screen, ScreenRoles role) => screen.GetCustomAttribute<ScreenRoleAttribute>()?.Roles.HasFlag(role) == true;

    public static IEnumerable<Type> WithRole(ScreenRoles role) => Known.Values.Where(screen => screen.HasRole(role));
}
