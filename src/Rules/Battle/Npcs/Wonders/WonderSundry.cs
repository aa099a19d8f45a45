using ProtoBuf;

namespace ZarnGame;

/// <summary>A wonder beside the board, or the empty site of one. Maps store only its place: it starts empty.</summary>
[ProtoContract]
[ProtoInclude(3, typeof(MultiWonderSundry))]
public class WonderSundry : SundryObjectBase
{
    /// <summary>The team that owns it; -1 for nobody.</summary>
    public int ownRace = -1;
    /// <summary>0 while nothing is built.</summary>
    public int level;
    public string emptyPerformance = "EmptyPerformance";

    public EWonderType wonderType { get; set; } = EWonderType.Empty;
    public string wonderSkinId { get; set; } = "";

    public override string GetPrefabName() => "WonderObject";

    public override List<DisplayActionBase> OnPlayerStay(PlayerBase player, BattleModel model) =>
        [.. OnPlayerStay_WithoutUpgrade(player, model), .. WonderActionGetter.Instance.OnStay_GetUpgradeList(player, model, this)];

    public virtual float GetAttackRatio(int playerId) => 0;

    public virtual float GetDefenceRatio(int playerId) => 0;

    /// <param name="skinId">A skin that the table doesn't hold gives the type's default skin.</param>
    public void SetWonder(EWonderType type, string? skinId)
    {
        wonderType = type;
        var skins = WonderSkinExcelManager.Instance;
        wonderSkinId = skinId != null && skins.GetDataByID(skinId) != null ? skinId : skins.GetDefaultSkinId(type);
    }

    /// <summary>A copy for the history, where it stays what it was when it acted.</summary>
    public WonderSundry As(EWonderType type, int owner, int level)
    {
        var copy = (WonderSundry)Clone();
        copy.wonderType = type;
        copy.ownRace = owner;
        copy.level = level;
        return copy;
    }

    /// <summary>What the wonder does, without offering to raise it.</summary>
    public List<DisplayActionBase> OnPlayerStay_WithoutUpgrade(PlayerBase player, BattleModel model) =>
        WonderActionGetter.Instance.OnStay(player, model, this);

    public ML_StateWonder getMLState() =>
        new() { index = index, ownerPlayer = ownRace, level = level, wonderType = wonderType };

    /// <summary>Look and sound at this level, falling back to the default skin.</summary>
    public WonderSkinPrefabExcelEntity? GetWonderPrefabExcel() =>
        WonderSkinPrefabExcelManager.Instance.GetPrefabExcel(wonderSkinId, level)
        ?? WonderSkinPrefabExcelManager.Instance.GetPrefabExcel(WonderSkinExcelManager.Instance.GetDefaultSkinId(wonderType), level);

    public TriggerEvent GetPrefabSmokeEvent() => GetWonderPrefabExcel()?.smokeEvent ?? TriggerEvent.NONE;

    public string GetPrefabPerformanceName(int index) => index switch
    {
        1 => GetWonderPrefabExcel()?.performanceName1,
        2 => GetWonderPrefabExcel()?.performanceName2,
        _ => null,
    } ?? emptyPerformance;

    public string GetWonderSpritePrefabName() => GetWonderPrefabExcel()?.prefabName ?? "";

    public string GetSoundName() => GetWonderPrefabExcel()?.soundName ?? "";
}
