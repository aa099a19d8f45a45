/*
 * Fills the explanation of one player's strength: two percentages on top, then a row for the next
 * dice and for each buff that BuffsShown yields. SetData_Buffs rewrites it all on each call, so it
 * serves both the opening and the refreshes while it stays open. Rows come from a pool that is
 * made on first use.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Describes everything that affects a player: attack and defence, then the buffs.</summary>
public class BattleBuffInfoPanel : UIPanelBase
{
    [Part] public Transform infoGrid = null!;
    [Part] public BattleSingleBuffInfoPanel singleBuffPanel = null!;
    [Part] public SceneObject noBuffsText = null!;
    [Part] public LocalizationWithParam attackRatioText = null!;
    [Part] public LocalizationWithParam defRatioText = null!;
    [NotCopied] private WidgetPool<BattleSingleBuffInfoPanel>? buffList;

    public void SetData_Buffs(PlayerBase player)
    {
        var ratios = player.GetAllRatio(EDamageSourceType.Other);
        attackRatioText.Init($"{ratios.attackPercentage}");
        // Defence is kept as an offset from 100, unlike attack, which is shown as it comes: an
        // offset of 20 reads 120.
        defRatioText.Init($"{100 + ratios.defencePercentage}");

        buffList ??= new(singleBuffPanel, infoGrid);
        buffList.Restart();
        if (BuffsShown.NextDice(player) is { } dice) buffList.Next().SetData(dice, player);
        foreach (var buff in BuffsShown.Of(player)) buffList.Next().SetData(buff, player);
        buffList.HideRest();
        noBuffsText.Active = false;
    }
}
