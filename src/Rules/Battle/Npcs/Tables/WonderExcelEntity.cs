using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A wonder type: its looks and the names of its parameters.</summary>
[ProtoContract]
public class WonderExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public string iconName { get; init; } = "";
    [ProtoMember(203)] public string textureName { get; init; } = "";
    [ProtoMember(204)] public string param1Name { get; init; } = "";
    [ProtoMember(205)] public string param2Name { get; init; } = "";
    [ProtoMember(206)] public string param3Name { get; init; } = "";
    [ProtoMember(207)] public string param4Name { get; init; } = "";
    [ProtoMember(208)] public string param5Name { get; init; } = "";
    [ProtoMember(209)] public string param6Name { get; init; } = "";

    public override string ID => id;

    public string wonderName => Localizer.GetLocalization("WonderNameCategory", id);
    public string wonderDesc => Localizer.GetLocalization("WonderDescCategory", id);
    public string wonderInfoDesc => Localizer.GetLocalization("WonderInfoDescCategory", id);

    public string GetDescWithoutLevel() => wonderDesc;

    /// <summary>Fills the placeholders p1 to p6 with the values of a level and power, and removes the battle-only placeholders bp1 and so on.</summary>
    public string GetDescWithLevel(int level, int power) =>
        Values(level, power) is { } values ? Fill(wonderDesc, values, inBattle: static _ => "") : wonderDesc;

    /// <summary>Like <see cref="GetDescWithLevel"/>, but damage counts the player's current attack, as bp1 and so on always do.</summary>
    /// <param name="isOwn">Whether the reader of a duel owns it, or the rival does; <c>null</c> speaks of an owner.</param>
    public string GetDescWithLevelInBattle(int level, int power, PlayerBase? player, bool? isOwn = null)
    {
        var text = isOwn is { } own ? Localizer.GetLocalization("WonderDescCategory", $"{id}_{(own ? "Own" : "Rival")}") : wonderDesc;
        if (player == null || Values(level, power) is not { } values) return text;
        string[] names = [param1Name, param2Name, param3Name, param4Name, param5Name, param6Name];
        int[] shown = [.. values.Zip(names, (value, name) => name == "Damage" ? WithAttack(value) : value)];
        return Fill(text, shown, i => $"<color=red>{WithAttack(values[i])}</color>");

        int WithAttack(int value)
        {
            var damage = player.GetAllRatio(EDamageSourceType.Wonder);
            damage.originValue = value;
            damage.defencePercentage = 0;
            return damage.getFinalValue();
        }
    }

    /// <summary>The info text, which speaks to the player who will own the wonder.</summary>
    public string GetInfoDescWithLevel(int level, int power) =>
        Values(level, power) is { } values ? Fill(wonderInfoDesc, values, inBattle: static _ => "") : wonderInfoDesc;

    /// <summary>The info text, each value given for all levels.</summary>
    public string GetInfoDescWithPower(int power)
    {
        var levels = WonderLevelExcelManager.Instance.GetLevelTableWithWonderId(id)?.Keys.Select(level => Values(level, power)).OfType<int[]>().ToList();
        var text = wonderInfoDesc;
        if (levels is not { Count: > 0 }) return text;
        for (var i = 0; i < levels[0].Length; i++) text = text.Replace($"{{p{i + 1}}}", string.Join(" / ", levels.Select(values => values[i])));
        return text;
    }

    private int[]? Values(int level, int power) =>
        WonderLevelExcelManager.Instance.GetDataBy_WonderID_Level(id, level) is { } atLevel
        && WonderPowerExcelManager.Instance.GetDataBy_WonderID_Power(id, power) is { } atPower
            ? [.. atLevel.paramList.Zip(atPower.paramList, (first, second) => (int)(first * second))]
            : null;

    /// <param name="inBattle">The text for bp1 and so on, by index.</param>
    private static string Fill(string text, int[] values, Func<int, string> inBattle)
    {
        for (var i = 0; i < values.Length; i++) text = text.Replace($"{{p{i + 1}}}", values[i].ToString()).Replace($"{{bp{i + 1}}}", inBattle(i));
        return text;
    }
}

public sealed class WonderExcelManager : ExcelManager<WonderExcelManager, WonderExcelEntity, string>;
