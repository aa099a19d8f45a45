using LevelUpAttribute = ZarnGame.Client.CardInfoPanel.LevelUpAttribute;

namespace ZarnGame.Client;

/// <summary>Writes one card's texts and numbers into an info popup. Each set-up of the popup makes a new one.</summary>
public abstract class UICardInfoBase(NewCardController card)
{
    protected readonly CardDBEntity cardInfo = card.cardInfo;
    protected readonly BaseCardExcelEntity baseCardExcel = card.cardExcel;

    /// <summary>The picture, name and description at a level.</summary>
    public abstract void SetBasicCardInfo(CardDeckPanelState state, int showLevel);

    /// <summary>The rules that no level changes: reach, area and target.</summary>
    public abstract void SetStaticParamsInfo();

    /// <summary>The attribute rows at a level.</summary>
    public abstract void SetCenterPanelTexts(int showLevel);

    /// <summary>Adds the next level's gains to the attribute rows.</summary>
    public abstract void SetLevelUpParamInfo(bool show);

    /// <summary>Fills as many rows as there are texts and hides the others.</summary>
    /// <returns>Whether any row is shown.</returns>
    public virtual bool SetSingleAttributeList(List<SingleAttributePanel> rows, List<CardAttributeText> texts)
    {
        foreach (var (index, row) in rows.Index())
        {
            row.Object.Active = index < texts.Count;
            if (index < texts.Count) row.SetAttribute(texts[index], index, showInfoButton: true);
        }
        return rows.Count > 0 && texts.Count > 0;
    }

    public virtual void SetAttributeInfoCallback(List<SingleAttributePanel> rows, Action<string, string> callback) =>
        rows.ForEach(row => row.SetInfoButtonPressedCallBack(callback));

    /// <summary>How a battle card's numbers change over some levels; empty beyond its top level.</summary>
    public static List<LevelUpAttribute> GetUpAttributes(CardDBEntity card, int levelOffset)
    {
        var next = CardLevelExcelManager.Instance.GetDataBy_CardID_Level(card.CardID, card.CardLevel + levelOffset);
        if (card is not { cardExcel: { } row, levelExcel: { } current } || next == null) return [];
        var withLife = CardAttributes.ListsLife(card, current, next);
        return Compare(CardAttributes.OfCard(row, current, withLife), CardAttributes.OfCard(row, next, withLife));
    }

    /// <summary>The same for a hero: their own numbers, then those of their active skill if its level changes.</summary>
    public static List<LevelUpAttribute> GetCharUpAttributes(
        CardDBEntity card, int levelOffset, out List<LevelUpAttribute> infoAttr, out List<LevelUpAttribute> activeAttr)
    {
        infoAttr = [];
        activeAttr = [];
        var levels = CharCardLevelExcelManager.Instance;
        if (card.cardExcel is not { } row
            || levels.GetDataByIdLevel(card.CardID, card.CardLevel) is not { } current
            || levels.GetDataByIdLevel(card.CardID, card.CardLevel + levelOffset) is not { } next) return [];

        var coming = CardAttributes.OfHero(row, next);
        infoAttr = Compare(coming.ConvertAll(attribute => attribute with { Value = CardAttributes.ValueOf(current, attribute.Name) }), coming);
        if (next.ActiveSkillLv != current.ActiveSkillLv)
        {
            activeAttr = Compare(
                CardAttributes.OfActiveSkill(current.ActiveSkillID, current.ActiveSkillLv),
                CardAttributes.OfActiveSkill(next.ActiveSkillID, next.ActiveSkillLv));
        }
        return [.. infoAttr, .. activeAttr];
    }

    private protected void SetRows(List<SingleAttributePanel> rows, List<CardAttribute> attributes) =>
        SetSingleAttributeList(rows, attributes.ConvertAll(attribute => attribute.ToText()));

    protected static void SetGains(List<SingleAttributePanel> rows, List<LevelUpAttribute> gains)
    {
        foreach (var (row, gain) in rows.Zip(gains)) row.SetLevelUpAttribute(gain.Offset);
    }

    /// <summary>A level can replace a hero's skill; a number that the new skill lacks at that position counts as unchanged.</summary>
    private static List<LevelUpAttribute> Compare(List<CardAttribute> before, List<CardAttribute> after) =>
        [.. before.Zip(after, (now, then) => new LevelUpAttribute(now.Name, now.Value, now.Name == then.Name ? then.Value - now.Value : 0))];
}
