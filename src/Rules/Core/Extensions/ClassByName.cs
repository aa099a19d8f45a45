namespace ZarnGame;

/// <summary>Makes objects of the classes that tables name.</summary>
public static class ClassByName
{
    /// <param name="fullName">The class name with its namespace.</param>
    /// <returns>null if the class is unknown or not a <c>T</c>.</returns>
    public static T? Make<T>(string fullName) where T : class =>
        typeof(T).Assembly.GetType(fullName) is { IsAbstract: false } type && type.IsAssignableTo(typeof(T)) ? (T)Activator.CreateInstance(type)! : null;
}
