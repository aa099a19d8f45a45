using System.Reflection;
using ProtoBuf;

namespace ZarnGame;

/// <summary>One instance of every effect that a slot can have, in the order of their numbers in map files.</summary>
public class MapSlotEffectGetter
{
    private const string MAPSLOTEFFECT_CLASS_PREFIX = "MapSlotEffect_";

    public static MapSlotEffectGetter Instance { get; } = new();

    public readonly OrderedDictionary<Type, MapSlotEffectBase> mapTypeEffectsTable = [];

    private MapSlotEffectGetter() => AddSubtypes(typeof(MapSlotEffectBase));

    /// <summary>The class's name without the prefix that all effects share.</summary>
    public static string NameOf(MapSlotEffectBase effect) => effect.GetType().Name[MAPSLOTEFFECT_CLASS_PREFIX.Length..];

    /// <summary>A new effect by its <see cref="NameOf"/>; <c>null</c> if there is none.</summary>
    public MapSlotEffectBase? Create(string name) => mapTypeEffectsTable.Values.FirstOrDefault(effect => NameOf(effect) == name)?.Clone();

    private void AddSubtypes(Type type)
    {
        foreach (var subtype in type.GetCustomAttributes<ProtoIncludeAttribute>(inherit: false).OrderBy(include => include.Tag))
        {
            mapTypeEffectsTable.Add(subtype.KnownType, (MapSlotEffectBase)Activator.CreateInstance(subtype.KnownType)!);
            AddSubtypes(subtype.KnownType);
        }
    }
}
