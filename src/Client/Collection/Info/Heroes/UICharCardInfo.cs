/*
 * Writes a hero's name, level, skills, piece bar and attribute rows into the pages of
 * CharCardInfoPanel. Nearly everything is looked up from the level row that RowAt returns, because
 * the row names both skills and their levels. SetCenterPanelTexts must run before
 * SetLevelUpParamInfo, which adds gains to the rows by position.
 */
namespace ZarnGame.Client;

/// <summary>Fills <see cref="CharCardInfoPanel"/> for one hero.</summary>
public class UICharCardInfo(CharCardInfoPanel panel, bool cheatingForSingleBattle) : UICardInfoBase(panel.cardController)
{
    public override void SetBasicCardInfo(CardDeckPanelState state, int showLevel)
    {
        panel.nameText.Content = baseCardExcel.cardName;
        panel.rarityTag.Show(baseCardExcel.rarityType);
        // A hero who can't be played yet shows 0 at their own level, while a preview of another
        // level shows that level's number.
        panel.lvNumber.Content = panel.IsInactive && showLevel == cardInfo.CardLevel ? "0" : $"{showLevel}";
        panel.soulButton.UpdateSoul();
        SetPieceBar(state);
        SetAccountLimit();

        panel.infoPanel.charTokenImg.Sprite = StaticDataGetter.LoadRoleToken(baseCardExcel.id, "");
        panel.infoPanel.charDesc.Content = baseCardExcel.cardDesc;
        var (level, icons) = (RowAt(showLevel), CharCardExtendExcelManager.Instance.GetDataByID(baseCardExcel.id)!);
        var (active, passive) = (panel.activePanel, panel.passivePanel);
        active.charActiveImg.Sprite = StaticDataGetter.LoadActiveSkillIcon(icons.activeSkillIconName);
        passive.charPassiveImg.Sprite = StaticDataGetter.LoadPassiveSkillIcon(icons.passiveSkillIconName);
        (active.charActiveName.Content, active._cardInfoText.Content) = Describe(level.ActiveSkillID, level.ActiveSkillLv);
        (passive.charPassiveName.Content, passive.charPassiveDesc.Content) = Describe(level.PassiveSkillID, level.PassiveSkillLv);
    }

    /// <summary>
    /// The icon panel follows the active skill at the hero's own level, whatever level is being
    /// shown.
    /// </summary>
    public override void SetStaticParamsInfo() =>
        panel.activePanel.charActiveIconPanel.SetIcon(BaseCardExcelManager.Instance.GetDataByID(RowAt(cardInfo.CardLevel).ActiveSkillID)!);

    public override void SetCenterPanelTexts(int showLevel)
    {
        var level = RowAt(showLevel);
        // For a solo battle's enemy the life entry alone gets the fixed text. The copy keeps its
        // name and position, so the rows stay in order.
        var own = AttributeTextHandler.GetCharCardAttributeList(baseCardExcel, level).ConvertAll(text =>
            cheatingForSingleBattle && text.name == nameof(level.Life)
                ? text with { attrValue = GameDefinitions.Instance.SINGLE_BATTLE_ENEMY_LIFE_TEXT }
                : text);
        SetSingleAttributeList(panel.infoPanel.infoAttributes, own);
        SetAttributeInfoCallback(panel.infoPanel.infoAttributes, panel.popupManager.OnClickInfoButton);
        SetRows(panel.activePanel.activeAttributes, CardAttributes.OfActiveSkill(level.ActiveSkillID, level.ActiveSkillLv));
        SetRows(panel.passivePanel.passiveAttributes, CardAttributes.OfPassiveSkill(level.PassiveSkillID, level.PassiveSkillLv));
    }

    public override void SetLevelUpParamInfo(bool show)
    {
        if (!show) return;
        // Gains compare the hero's own level with the one above. The active list is empty when the
        // skill's level stays the same, and then its rows get no gain. The combined return value
        // isn't needed, as the two pages are filled separately.
        GetCharUpAttributes(cardInfo, 1, out var own, out var active);
        SetGains(panel.infoPanel.infoAttributes, own);
        SetGains(panel.activePanel.activeAttributes, active);
    }

    /// <summary>
    /// The top level has its own look for the bar. Below it, the last argument is true just for a
    /// playable hero in the normal state whose next level is open to the player's account.
    /// </summary>
    private void SetPieceBar(CardDeckPanelState state)
    {
        cardInfo.GetProgressBarUseParams(out var isActive, out var pieces, out var needed);
        if (panel.cardController.IsMaxLevel()) panel.charBar.UpdateMaxBar();
        else panel.charBar.UpdateBar(pieces, needed, isActive && state == CardDeckPanelState.Normal && cardInfo.IsNextLevelOpenTo(Player.playerDBEntity!));
    }

    private void SetAccountLimit()
    {
        // Without a next level's row the limit reads 0; the notice is visible when a level-up is
        // offered but the account doesn't open it.
        var needed = panel.cardController.cardLevelUpExcel?.acquireAccountLevel ?? 0;
        panel.cardLevelUp_AccountLimit.Content = Localizer.GetTextOrName("UICharCardPanel", "CardLevelLimit", needed);
        panel.cardLevelUp_AccountLimit.Object.Active = panel.OffersLevelUp && !cardInfo.IsNextLevelOpenTo(Player.playerDBEntity!);
    }

    /// <summary>
    /// A level without a row of its own falls back to the hero's lowest one. The result is taken as
    /// non-null, so a hero needs at least one level row.
    /// </summary>
    private CharCardLevelExcelEntity RowAt(int level) =>
        CharCardLevelExcelManager.Instance.GetDataByIdLevel(baseCardExcel.id, level)
        ?? CharCardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(baseCardExcel.id)!;

    private static (string Name, string Text) Describe(int skillID, int level)
    {
        // The text is built outside battle, with no player and both ratios at 1, so it depends on
        // the skill and its level alone.
        var skill = BaseCardExcelManager.Instance.GetDataByID(skillID)!;
        return (skill.cardName, skill.GetDesc(inBattle: false, complicated: true, level, player: null, damageRatio: 1, effectRatio: 1, keepLinks: true));
    }
}
