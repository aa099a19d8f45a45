using System.Reflection;
using ProtoBuf;

namespace ZarnGame;

/// <summary>One instance of every effect that a slot can have, in the order of their numbers in map files.</summary>
public class MapSlotEffectGetter
{
    public static MapSlotEffectGetter Instance { get; } = new();

    public readonly OrderedDictionary<Type, MapSlotEffectBase> mapTypeEffectsTable = [];

    private MapSlotEffectGetter() => AddSubtypes(typeof(MapSlotEffectBase));

    private void AddSubtypes(Type type)
    {
        foreach (var subtype in type.GetCustomAttributes<ProtoIncludeAttribute>(inherit: false).OrderBy(include => include.Tag))
        {
            mapTypeEffectsTable.Add(subtype.KnownType, (MapSlotEffectBase)Activator.CreateInstance(subtype.KnownType)!);
            AddSubtypes(subtype.KnownType);
        }
    }
}
