/*
 * Fills a versus screen with the arena's names and with the portrait, name, level and rating of
 * two players. SetArena and InitPlayerData don't depend on each other, but InitPlayerData has to
 * run once for each side to replace both sides' contents.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The earlier, plainer versus screen of two players. No battle opens it.</summary>
public class PreBattlePopup : PreBattlePopupBase
{
    [Part] public Text arenaStyleNameText = null!;
    [Part] public Text arenaNameText = null!;

    /// <summary>Each list has the local player first.</summary>
    [Part] public List<Image> playerImages = [];
    [Part] public List<Text> nameTexts = [];
    [Part] public List<LocalizationWithParam> lvTexts = [];
    [Part] public List<Text> arenaPointsTexts = [];

    public override void SetArena(ClientBattleControllerBase controller) => SetArena(controller.battleSetting);

    /// <summary>
    /// Needs only the setting, so the screen can also be filled without a battle controller.
    /// </summary>
    public void SetArena(BattleSetting setting)
    {
        arenaStyleNameText.Content = setting.BoardName;
        arenaNameText.Content = setting.Title;
    }

    public override void InitPlayerData(BattleCharacter character, bool isSelf, bool isFirst)
    {
        // The side is an index into all four lists, so each needs two entries. isFirst has no
        // influence here.
        var (side, player) = (isSelf ? 0 : 1, character.playerBaseData);
        characterDic[side] = character;
        playerImages[side].Sprite = StaticDataGetter.LoadUIVSChar(player.info.playerDeck.CharacterCardId, player.info.charModelID, out _);
        nameTexts[side].Content = Text.Escape(player.info.playerAccountName);
        lvTexts[side].Init($"{player.characterCard.cardLevel}");
        arenaPointsTexts[side].Content = $"{player.info.elo}";
    }
}
