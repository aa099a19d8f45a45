using ProtoBuf;
using ProtoBuf.Meta;

namespace ZarnGame;

public static class SerializerPreparation
{
    /// <summary>
    /// Lets all serialisers of this program work by reflection. Compiled ones are twice as fast, which a server with many players needs; but each is
    /// compiled when a record or message is first used, and a single player waits for that at every start. Call it before anything is serialised.
    /// </summary>
    public static void DoWithoutCompiling() => RuntimeTypeModel.Default.AutoCompile = false;

    /// <summary>Builds the serialisers of a record and of all that it contains, which would otherwise delay its first use.</summary>
    public static void Prepare(this RuntimeTypeModel model, Type type) => Prepare(model, type, []);

    private static void Prepare(RuntimeTypeModel model, Type type, HashSet<Type> seen)
    {
        if (!seen.Add(type)) return;
        foreach (var argument in type.GenericTypeArguments) Prepare(model, argument, seen);
        if (!type.IsClass || !type.IsDefined(typeof(ProtoContractAttribute), inherit: false)) return;
        var contract = model[type];
        foreach (var member in contract.GetFields()) Prepare(model, member.MemberType, seen);
        foreach (var subtype in contract.GetSubtypes()) Prepare(model, subtype.DerivedType.Type, seen);
        if (model.AutoCompile) contract.CompileInPlace();
    }
}
