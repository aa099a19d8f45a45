/*
 * Fills a popup with a card's name, description, damage reasons and word explanations, and with up
 * to three rule panels for distance, area and target. SetData writes the texts and switches off
 * whatever has nothing to say. OnShowOver then updates the layout, so that the group fits the
 * parts that remain.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>What a card does, how far it reaches and whom it hits.</summary>
public class BattleCardInfoPanel : UIPanelBase
{
    [Part] public Text nameText = null!;
    [Part] public Text _descTest = null!;

    /// <summary>Why the card's damage isn't the usual.</summary>
    [Part] public Text bonusText = null!;

    /// <summary>Explains the description's bold words: the panel goes before the pointer could reach them.</summary>
    [Part] public Text wordsText = null!;
    [Part] public BattleSingleDescriptionPanel distanceRulePanel = null!;
    [Part] public BattleSingleDescriptionPanel areaRulePanel = null!;
    [Part] public BattleSingleDescriptionPanel targetTypePanel = null!;

    /// <summary>Takes the height of what it holds.</summary>
    [Part] public RectTransform layoutGroup = null!;
    /// <summary>
    /// May be absent, unlike the parts above, so it is checked before use.
    /// </summary>
    public UICardDisplayIcon? _icon;

    public void SetData(AbstractZarnCardBase? card, PlayerBase? player)
    {
        // Without a card, its table row or a player nothing is touched, and the panel keeps what
        // it showed before.
        if (card?.cardBaseExcel is not { } row || player is null) return;
        if (_icon != null) _icon.SetUp(row.CardDisplayType);
        nameText.Content = row.cardName;
        _descTest.Content = CardWords.Of(card, player);
        // Only cards that deal damage list the buffs that change the player's attack, one per
        // line. With no such buff the text is empty and its object is hidden.
        bonusText.Content = row.DealsDamage ? ReasonsOf(player) : "";
        bonusText.Object.Active = bonusText.Content != "";
        // Reads the description that was just written, so it must come after _descTest is filled.
        wordsText.Content = WordExplanations.In(_descTest.Content);
        wordsText.Object.Active = wordsText.Content != "";

        var rules = CardRuleExcelManager.Instance;
        // Shows both switches the panel and returns the result, so a panel is filled only if its
        // rule exists and isn't hidden in battle.
        if (Shows(distanceRulePanel, rules.GetDistanceExcel(card.GetDistance().rule))) distanceRulePanel.SetData_DistanceRule(card.GetDistance());
        if (Shows(areaRulePanel, rules.GetAreaExcel(card.GetArea()))) areaRulePanel.SetData_AreaRule(card.GetArea());
        if (Shows(targetTypePanel, rules.GetTargetExcel(card.GetTargetType()))) targetTypePanel.SetData_TargetType(card.GetTargetType());
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        Layout.UpdateNow(layoutGroup);
    }

    private static string ReasonsOf(PlayerBase player) => string.Join(
        '\n', BuffsShown.ChangingAttack(player).Select(buff => buff.GetRealDesc(player, ClientBattleControllerBase.Instance?.runtimeModel)));

    /// <summary>
    /// The value of the assignment is also the return value; a null rule doesn't match the pattern
    /// and hides the panel.
    /// </summary>
    private static bool Shows(BattleSingleDescriptionPanel panel, CardRuleExcelEntity? rule) => panel.Object.Active = rule is { hideInBattle: false };
}
