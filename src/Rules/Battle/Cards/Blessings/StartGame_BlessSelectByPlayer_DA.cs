/*
 * Announces which blessing a player was granted, without changing the model beyond the base
 * action.
 */
namespace ZarnGame;

public class StartGame_BlessSelectByPlayer_DA : DisplayActionBase
{
    public int playerKey;
    public string blessId = "";

    public StartGame_BlessSelectByPlayer_DA(int playerKey, string blessId)
    {
        this.playerKey = playerKey;
        this.blessId = blessId;
    }
}
