namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>Checks that it is this player's turn and that they control their character.</summary>
    public GameOPResultCode CheckToAct(int playerIndex, out PlayerBase? player)
    {
        player = null;
        if (currentPlayerIndex != playerIndex) return GameOPResultCode.Battle_NotThisPlayersTurn;
        player = getCurrentPlayer();
        if (player == null) return GameOPResultCode.Battle_PlayerNotExist;
        return player.GetAbleToControlChar() ? GameOPResultCode.Success : GameOPResultCode.BattlePIA_CannotControlCharacter;
    }
}
