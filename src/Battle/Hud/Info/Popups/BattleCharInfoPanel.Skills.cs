/*
 * Fills the two skill sections of the character panel and the explanations below them. SetData
 * calls the three Show and Explain steps in a fixed order, because ExplainWords reads the texts
 * that the first two wrote. Both descriptions come from Describe, while the cooldown's text and
 * fill come from BattleActiveSkill.
 */
using Engine;

namespace ZarnGame.Battle;

// What the character can do.
public partial class BattleCharInfoPanel
{
    /// <summary>
    /// Stands in for the description when the card table has no row for the skill.
    /// </summary>
    private const string MissingSkill = "[ERROR]";

    [Part] public Image activeSkillIcon = null!;
    [Part] public Text _cardInfoText = null!;

    /// <summary>Shown while the skill cools down.</summary>
    [Part] public SceneObject skillTurnCount = null!;
    [Part] public Text skillTurnCountText = null!;

    /// <summary>Fills up until the skill is ready.</summary>
    [Part] public Image skillCoolDownBlock = null!;
    [Part] public Image passiveSkillIcon = null!;
    [Part] public Text passiveDescText = null!;

    /// <summary>Explains the bold words of both skills: the panel goes before the pointer could reach them.</summary>
    [Part] public SceneObject words = null!;
    [Part] public Text wordsText = null!;

    private void ShowActiveSkill(PlayerBase player)
    {
        // Without a character row the icon keeps its earlier sprite, while the text below is still
        // replaced.
        if (player.characterCard.charCardExcel is { } looks) activeSkillIcon.Sprite = StaticDataGetter.LoadActiveSkillIcon(looks.activeSkillIconName);
        _cardInfoText.Content = Describe(player, player.characterCard.charCardLevel?.ActiveSkillID, player.characterCard.charCardLevel?.ActiveSkillLv);

        var skill = player.activeSkillCard;
        // The countdown's object is active only while the skill can't be used; its text and the
        // fill are updated either way.
        skillTurnCount.Active = !skill.IsSkillUsable;
        skillTurnCountText.Content = BattleActiveSkill.CountdownOf(skill);
        skillCoolDownBlock.FillAmount = BattleActiveSkill.ShareOf(skill);
    }

    private void ShowPassiveSkill(PlayerBase player)
    {
        if (player.characterCard.charCardExcel is { } looks) passiveSkillIcon.Sprite = StaticDataGetter.LoadPassiveSkillIcon(looks.passiveSkillIconName);
        passiveDescText.Content = Describe(player, player.characterCard.charCardLevel?.PassiveSkillID, player.characterCard.charCardLevel?.PassiveSkillLv);
    }

    private void ExplainWords()
    {
        // Takes both descriptions in one call and hides the whole block when no word needs
        // explaining.
        wordsText.Content = WordExplanations.In(_cardInfoText.Content, passiveDescText.Content);
        words.Active = wordsText.Content != "";
    }

    /// <summary>
    /// A missing id becomes 0 and a missing level 1. With no charCardLevel the lookup is for id 0,
    /// and MissingSkill appears if that finds no row.
    /// </summary>
    private static string Describe(PlayerBase player, int? skill, int? level) => BaseCardExcelManager.Instance.GetDataByID(skill ?? 0) is { } row
        ? row.GetDesc(inBattle: true, ClientDataController.Instance.clientLocalData.cardDescComplicated, level ?? 1, player, 1, 1, keepLinks: true)
        : MissingSkill;
}
