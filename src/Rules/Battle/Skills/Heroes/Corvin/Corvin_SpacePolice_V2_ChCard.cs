/*
 * Keeps the parent's throw and adds a Change step that can lift the wonder at the landing slot by
 * one level.
 */
namespace ZarnGame;

/// <summary>Also raises the wonder, whoever owns it.</summary>
public class Corvin_SpacePolice_V2_ChCard : Corvin_SpacePolice_ChCard
{
    protected override List<DisplayActionBase> Change(MapGridSlot landing, BattleModel model, UsingCardInput input)
    {
        if (landing.SlotEffect is not MapSlotEffect_Wonder effect || model.mapData.GetWonderObject(effect.linkWonderId) is not { } wonder) return [];
        // A wonder already at MaxLevel, or not built, is left alone and gets no building effect
        // either.
        return WonderCardBase.IsBuilt(wonder) && wonder.level < WonderCardBase.MaxLevel
            ? [WonderCardBase.ShowAt(wonder, "HouseBuild"), WonderCardBase.SetLevel(wonder, wonder.level + 1, input)]
            : [];
    }
}
