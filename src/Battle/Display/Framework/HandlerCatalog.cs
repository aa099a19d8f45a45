namespace ZarnGame.Battle;

/// <summary>The handlers of this program, by the family that they belong to.</summary>
public static class HandlerCatalog
{
    private static readonly ILookup<Type, (Type Action, Type Handler)> ByFamily = ScreenAssemblies.Types
        .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(IDAHandlerBase)))
        .Select(type => (Family: FamilyOf(type), Handler: type))
        .ToLookup(found => found.Family.GetGenericTypeDefinition(), found => (found.Family.GenericTypeArguments[0], found.Handler));

    /// <summary>A new prototype of each handler, with the class of action that it shows.</summary>
    /// <param name="family">The open base class.</param>
    public static IEnumerable<KeyValuePair<Type, IDAHandlerBase>> Make(Type family) =>
        ByFamily[family].Select(found => KeyValuePair.Create(found.Action, (IDAHandlerBase)Activator.CreateInstance(found.Handler)!));

    private static Type FamilyOf(Type handler)
    {
        var type = handler;
        while (!type.IsDefined(typeof(HandlerFamilyAttribute), inherit: false)) type = type.BaseType!;
        return type;
    }
}
