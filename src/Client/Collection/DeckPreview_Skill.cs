/*
 * Shows the icons of a hero's two skills, with the name and description of one of them. SetData
 * keeps the hero's level row, loads both icons and then selects the active skill. The two click
 * handlers switch between the skills through Explain, which works on the kept row, so SetData has
 * to come first.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A hero's two skills, one of them explained.</summary>
[NeedsRect]
public class DeckPreview_Skill : Component
{
    private static readonly SKColor HalfSeen = SKColors.White.WithAlpha(128);

    [Part] public Image imgActiveSkill = null!;
    [Part] public Image imgPassiveSkill = null!;
    [Part] public Text txtName = null!;
    [Part] public Text _cardInfoText = null!;
    [NotCopied] private CharCardLevelExcelEntity? charCardExtend;

    public void SetData(CardDBEntity characterCard)
    {
        charCardExtend = CharCardLevelExcelManager.Instance.GetDataByIdLevel(characterCard.CardID, characterCard.CardLevel);
        if (CharCardExtendExcelManager.Instance.GetDataByID(characterCard.CardID) is { } looks)
        {
            imgActiveSkill.Sprite = StaticDataGetter.LoadActiveSkillIcon(looks.activeSkillIconName);
            imgPassiveSkill.Sprite = StaticDataGetter.LoadPassiveSkillIcon(looks.passiveSkillIconName);
        }
        OnClick_Active();
    }

    public void OnClick_Active() => Explain(charCardExtend?.ActiveSkillID, charCardExtend?.ActiveSkillLv, imgActiveSkill, imgPassiveSkill);

    public void OnClick_Passive() => Explain(charCardExtend?.PassiveSkillID, charCardExtend?.PassiveSkillLv, imgPassiveSkill, imgActiveSkill);

    private void Explain(int? skill, int? level, Image shown, Image other)
    {
        // The explained skill's icon is opaque, and the other is drawn at alpha 128 of 255.
        shown.Color = SKColors.White;
        other.Color = HalfSeen;
        if (_cardInfoText.GetComponent<ClickableText>() is { } links) links.UICamera = Screens.myCanvas.Camera;
        // Without a level row the id is null and 0 is looked up. If no skill row is found, both
        // texts are emptied, so the previous skill's don't remain.
        var row = BaseCardExcelManager.Instance.GetDataByID(skill ?? 0);
        txtName.Content = row?.cardName ?? "";
        _cardInfoText.Content = row?.GetDesc(inBattle: false, complicated: true, level ?? 1, player: null, damageRatio: 1, effectRatio: 1, keepLinks: true)
            ?? "";
    }
}
