namespace ZarnGame;

/// <summary>The handlers of this program, by the base class that they derive from directly.</summary>
public static class HandlerCatalog
{
    private static readonly ILookup<Type, Type> ByFamily = typeof(HandlerCatalog).Assembly.GetTypes()
        .Where(type => type is { IsAbstract: false, BaseType.IsGenericType: true } && type.IsAssignableTo(typeof(IDAHandlerBase)))
        .ToLookup(type => type.BaseType!.GetGenericTypeDefinition());

    /// <summary>A new prototype of each handler, with the class of action that it shows.</summary>
    /// <param name="family">The open base class.</param>
    public static IEnumerable<KeyValuePair<Type, IDAHandlerBase>> Make(Type family) => ByFamily[family]
        .Select(type => KeyValuePair.Create(type.BaseType!.GenericTypeArguments[0], (IDAHandlerBase)Activator.CreateInstance(type)!));
}
