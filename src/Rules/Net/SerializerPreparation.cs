using ProtoBuf;
using ProtoBuf.Meta;

namespace ZarnGame;

public static class SerializerPreparation
{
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
        contract.CompileInPlace();
    }
}
