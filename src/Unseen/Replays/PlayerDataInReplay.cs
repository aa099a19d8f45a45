/*
 * Fills the line from the player entry of a battle record, so the hero, name and level are the
 * recorded ones; the level is put into a text from ReplayTexts.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A player's hero, name and level in one line.</summary>
[NeedsRect]
public class PlayerDataInReplay : Component
{
    [Part] public Image imgCharacter = null!;
    [Part] public Text txtPlayerName = null!;
    [Part] public Text txtPlayerSecondData = null!;

    public void SetData(BattleRecordPlayerDBEntity player)
    {
        imgCharacter.Sprite = StaticDataGetter.LoadRoleToken(player.characterCardId, player.charModelID);
        txtPlayerName.Content = player.playerName;
        txtPlayerSecondData.Content = ReplayTexts.Get("Level", player.level);
    }
}
