using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>Finds a component's methods by name, private and inherited ones too, for clip events and bound controls.</summary>
public static class MessageTable
{
    private static readonly ConcurrentDictionary<(Type, string, bool), MethodInfo?> Known = new();

    /// <summary>Of two with the same name, the one that takes an argument when there is one to give.</summary>
    public static MethodInfo? Find(Type type, string method, bool withArgument = true) =>
        Known.GetOrAdd((type, method, withArgument), static key => Search(key.Item1, key.Item2, key.Item3));

    /// <summary>False when the component has no such method. A failing method is logged and stops only this call.</summary>
    public static bool Call(Component on, string method, object? argument)
    {
        if (Find(on.GetType(), method, argument is not null) is not { } found) return false;
        try
        {
            var parameters = found.GetParameters();
            found.Invoke(on, parameters.Length == 0 ? null : [Fit(argument, parameters[0].ParameterType)]);
        }
        catch (TargetInvocationException fault)
        {
            Log.Error($"{method} of {on} failed", fault.InnerException ?? fault);
        }
        catch (Exception fault) when (fault is FormatException or InvalidCastException or ArgumentException)
        {
            Log.Error($"{method} of {on} does not take {argument ?? "nothing"}", fault);
        }
        return true;
    }

    private static object? Fit(object? value, Type wanted)
    {
        if (value is null) return wanted.IsValueType ? Activator.CreateInstance(wanted) : null;
        if (wanted.IsInstanceOfType(value)) return value;
        if (wanted.IsEnum) return value is string name ? Enum.Parse(wanted, name) : Enum.ToObject(wanted, value);
        return Convert.ChangeType(value, wanted, CultureInfo.InvariantCulture);
    }

    private static MethodInfo? Search(Type type, string method, bool withArgument)
    {
        for (var at = type; at is not null && at != typeof(Component); at = at.BaseType)
        {
            var candidates = at.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(m => m.Name == method && !m.ContainsGenericParameters && m.GetParameters().Length <= 1)
                .OrderBy(m => m.GetParameters().Length == (withArgument ? 1 : 0) ? 0 : 1);
            if (candidates.FirstOrDefault() is { } found) return found;
        }
        return null;
    }
}
