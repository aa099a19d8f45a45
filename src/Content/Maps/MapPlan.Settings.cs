using System.Globalization;

namespace ZarnGame.Content;

// The lines below the picture. They are applied after it, so they can correct whatever the picture can't say.
internal sealed partial class MapPlan
{
    /// <summary>The kinds of map object, by the names that plans use.</summary>
    public static readonly Dictionary<string, Type> ObjectKinds = new()
    {
        ["Scenery"] = typeof(UselessSundryObject), ["Wonder"] = typeof(WonderSundry), ["MultiWonder"] = typeof(MultiWonderSundry),
    };

    private CameraData? camera;

    private void ReadSetting(int line, string[] words)
    {
        try
        {
            Apply(words);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            Fault(line, fault.Message);
        }
    }

    private void Apply(string[] words)
    {
        switch (words)
        {
            case ["draw:", .. var codes]:
                map.effectByGroup[DrawnGroup] = [.. codes.Select(code => legend.Create(code) ?? throw new FormatException($"{code} stands for nothing"))];
                break;
            case ["group:", var name, .. var effects]:
                map.effectByGroup[Uri.UnescapeDataString(name)] = [.. effects.Select(effect => NamedEffect(effect, []))];
                break;
            case ["npc:", var x, var y, var name, var level]:
                map.originNPCs.Add(new StartNPCData(Int(x), Int(y), name, Int(level)));
                break;
            case ["start:", var player, var x, var y, var direction]:
                if (!starts.TryAdd(Int(player), new StartPointData(Int(x), Int(y), Direction(direction))))
                    throw new FormatException($"player {player} starts twice");
                break;
            case ["slot:", var x, var y, var effect, .. var values]:
                var slot = map.originListData.Find(slot => slot.x == Int(x) && slot.y == Int(y)) ?? throw new FormatException($"({x},{y}) is no slot");
                slot.slotEffect = NamedEffect(effect, values);
                break;
            case ["object:", var index, var kind, var x, var y, var z, var direction, .. var template] when ObjectKinds.TryGetValue(kind, out var type):
                var thing = map.originSundryData[Int(index)] = (SundryObjectBase)Activator.CreateInstance(type)!;
                thing.index = Int(index);
                thing.x = Float(x);
                thing.y = Float(y);
                thing.z = Float(z);
                thing.direction = Direction(direction);
                thing.prefabName = string.Join(' ', template);
                break;
            case ["camera:", ("orthographic" or "perspective") and var kind, var size, var view, var x, var y, var z, var angX, var angY, var angZ]:
                camera = new(new(Float(x), Float(y), Float(z)), new(Float(angX), Float(angY), Float(angZ)))
                {
                    orthographic = kind == "orthographic", orthogonalSize = Float(size), fieldOfView = Float(view),
                };
                break;
            default:
                throw new FormatException($"{words[0]} is no setting, or lacks a value");
        }
    }

    private static MapSlotEffectBase NamedEffect(string name, string[] values)
    {
        var effect = MapSlotEffectGetter.Instance.Create(name) ?? throw new FormatException($"{name} is no slot effect");
        switch (effect, values)
        {
            case (_, []): break;
            case (MapSlotEffect_Wonder wonder, [var index]): wonder.linkWonderId = Int(index); break;
            case (MapSlotEffect_Portal portal, [var x, var y]):
                portal.targetSlotX = Int(x);
                portal.targetSlotY = Int(y);
                break;
            case (MapSlotEffect_PreEffect drawn, [var groups]) when groups.Split('/') is [var main, var sub]:
                drawn.mainGroupName = Uri.UnescapeDataString(main);
                drawn.subGroupName = Uri.UnescapeDataString(sub);
                break;
            default: throw new FormatException($"{name} takes other values");
        }
        return effect;
    }

    private static int Int(string word) => int.Parse(word, CultureInfo.InvariantCulture);

    private static float Float(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    private static EDirection Direction(string word) =>
        Enum.TryParse(word, out EDirection direction) ? direction : throw new FormatException($"{word} is no direction");
}
