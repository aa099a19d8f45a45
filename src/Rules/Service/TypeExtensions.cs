/*
 * Picks a type's public properties by reflection, leaving out those marked with
 * SkipPropertyAttribute.
 */
using System.Reflection;

namespace ZarnGame;

public static class TypeExtensions
{
    /// <summary>The properties that the server stores.</summary>
    public static PropertyInfo[] GetFilteredProperties(this Type type) =>
        [.. type.GetProperties().Where(static property => !property.IsDefined(typeof(SkipPropertyAttribute)))];
}
