using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A stage of a union's boss fight.</summary>
[ProtoContract]
public class UnionBossFightExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string stageId { get; init; } = "";
    /// <summary>What its shop slots sell and its boss drops.</summary>
    [ProtoMember(10)] public EGuildBossFightIngredientType ingredientType { get; init; }
    [ProtoMember(20)] public List<string> playerDefaultBuffs { get; init; } = [];
    [ProtoMember(25)] public List<string> bossDefaultBuffs { get; init; } = [];
    [ProtoMember(30)] public int mapId { get; init; }
    [ProtoMember(40)] public string enemyAIId { get; init; } = "";
    [ProtoMember(60)] public PlayerOrder_SingleBattle playerTurnOrder { get; init; }
    // By shop level, from 0.
    [ProtoMember(70)] public List<string> shopTileIDList { get; init; } = [];
    /// <summary>The units that one drop of the boss gives.</summary>
    [ProtoMember(75)] public int neededQuantity { get; init; }
    [ProtoMember(80)] public List<int> shopSlotRequireManaList { get; init; } = [];
    [ProtoMember(90)] public List<int> shopSlotGainIngredient { get; init; } = [];

    public override string ID => stageId;

    public MapSlotExcelEntity? GetMapSlotExcelByLevel(int level) =>
        shopTileIDList.ElementAtOrDefault(level) is { } id ? MapSlotExcelManager.Instance.GetDataByID(id) : null;
}

public sealed class UnionBossFightExcelManager : ExcelManager<UnionBossFightExcelManager, UnionBossFightExcelEntity, string>
{
    /// <returns>null if the battle is not a boss fight.</returns>
    public static UnionBossFightExcelEntity? StageOf(BattleModel? model) =>
        model?.unionBossStageID is { } id ? Instance.GetDataByID(id) : null;
}
