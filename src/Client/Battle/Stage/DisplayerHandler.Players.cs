using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>What belongs to one player: the arrow over him, his life bar, bubbles and tags.</summary>
public partial class DisplayerHandler
{
    /// <summary>Gives a token what the game's settings want it to have.</summary>
    public void InitAllDisplay(BattleCharacter character, ClientBattleControllerBase controller) { }

    public void SetCurrentPlayerDisplayer(Transform? anchorPoint, bool isSelf) { }

    public void InitPlayerHPBar(BattleCharacter character, int totalPlayer) { }

    /// <summary>His bar shows his life as it is.</summary>
    public void SetPlayerHPBar(PlayerBase player) { }

    /// <summary>His bar is drawn over the others.</summary>
    public void SetPlayerHPBarLayer(int currentPlayerIndex) { }

    public void InitSpeakBubble(BattleCharacter character) { }

    public void SetSpeakBubble(BattleCharacter character, int dialogIndex) { }

    public void InitEmojiWindow(BattleCharacter character) { }

    public void SetEmojiWindow(int playerIndex, string emoji_index) { }

    /// <summary>For a moment, says who plays for whom.</summary>
    public void CreateYouTag(int playerIndex, int playerCounts, Vector3 worldPos, float destroySecond) { }

    /// <summary>The battle is over: nobody's turn, nobody's life.</summary>
    public void OnGameFinish() { }

    private void ForgetPlayers() { }
}
