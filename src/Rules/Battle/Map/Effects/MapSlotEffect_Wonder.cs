/*
 * Forwards a stop to the linked wonder, so the slot itself holds only the link.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A slot that belongs to the wonder with that map object index.</summary>
[ProtoContract]
[ProtoInclude(10001, typeof(MapSlotEffect_WonderMulti))]
public class MapSlotEffect_Wonder : MapSlotEffectBase
{
    /// <summary>
    /// Its number must differ from the ProtoInclude number above, as both share one field-number
    /// space.
    /// </summary>
    [ProtoMember(1001)] public int linkWonderId;

    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        model.mapData.GetSundryObject(linkWonderId)?.OnPlayerStay(player, model) ?? [];

    /// <summary>
    /// A simulated stay reads the wonder from WondersToRead and adds the automatic level-up after
    /// the normal stay actions; a missing wonder gives no actions.
    /// </summary>
    public override List<DisplayActionBase> OnPlayerStayTriggerGridAIUse(PlayerBase player, BattleModel model) =>
        model.mapData.WondersToRead.GetValueOrDefault(linkWonderId) is not { } wonder ? [] :
        [
            .. WonderActionGetter.Instance.OnStay(player, model, wonder) ?? [],
            .. WonderActionGetter.Instance.OnStay_AI_AutoLevelUp(player, model, wonder),
        ];

    /// <summary>An empty site does not shine.</summary>
    public override bool IsShowLightEffectOnStay(BattleModel model) => model.mapData.GetWonderObject(linkWonderId) is { level: > 0 };
}
