namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>Whether it is that player's turn and he controls his character.</summary>
    public GameOPResultCode CheckToAct(int playerIndex, out PlayerBase? player)
    {
        player = null;
        if (currentPlayerIndex != playerIndex) return GameOPResultCode.Battle_NotThisPlayersTurn;
        player = getCurrentPlayer();
        if (player == null) return GameOPResultCode.Battle_PlayerNotExist;
        return player.GetAbleToControlChar() ? GameOPResultCode.Success : GameOPResultCode.BattlePIA_CannotControlCharacter;
    }
}
