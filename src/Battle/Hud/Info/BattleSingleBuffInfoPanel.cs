/*
 * Pairs a BattleSingleBuffIcon with the buff's description. SetData fills both from the same buff
 * and player, and the row then fits its height to the text in every late frame, so callers needn't
 * set a size.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A buff with what it does, as a row of the list of buffs.</summary>
[NeedsRect]
public class BattleSingleBuffInfoPanel : Component
{
    private const float RoomAround = 40;

    [Part] public BattleSingleBuffIcon buffIcon = null!;
    [Part] public Text descText = null!;

    public void SetData(DiceBuff buff, PlayerBase player)
    {
        buffIcon.SetData(buff, player);
        descText.Content = buff.GetRealDesc(player, ClientBattleControllerBase.Instance?.runtimeModel);
    }

    public void SetData(AbilityBuffBase buff, PlayerBase player)
    {
        buffIcon.SetData(buff, player);
        // A secret is described by what IsHidden allows this viewer, the same test that the icon
        // uses to pick a secret's row.
        descText.Content = buff is SecretBuffBase secret
            ? secret.GetRealDesc(BattleSingleBuffIcon.IsHidden(player), player)
            : buff.GetRealDesc(player, ClientBattleControllerBase.Instance?.runtimeModel);
    }

    /// <summary>Shows attack and defence as if they were a buff.</summary>
    public void SetFakeAttackAndDefBuff(PlayerBase player)
    {
        var ratios = player.GetAllRatio(EDamageSourceType.Other);
        // Attack goes in as it is, but defence is moved to a base of 100: a defencePercentage of
        // -20 is passed as 80.
        SetData(new ShowPlayerStateAttackandDefenseBuff(ratios.attackPercentage, 100 + ratios.defencePercentage), player);
    }

    protected override void OnLateFrame() => Object.Rect.Height = descText.PreferredHeight + RoomAround;
}
