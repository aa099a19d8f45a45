namespace ZarnGame;

/// <summary>Makes objects of the classes that tables name.</summary>
internal static class ClassByName
{
    /// <param name="fullName">With its namespace.</param>
    /// <returns>None for an unknown class or one of another kind.</returns>
    public static T? Make<T>(string fullName) where T : class =>
        typeof(T).Assembly.GetType(fullName) is { IsAbstract: false } type && type.IsAssignableTo(typeof(T)) ? (T)Activator.CreateInstance(type)! : null;
}
