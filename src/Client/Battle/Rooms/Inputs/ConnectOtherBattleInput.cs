namespace ZarnGame.Client;

/// <summary>Another player of an online battle. Their inputs come from the room; nothing made for this seat is sent.</summary>
public class ConnectOtherBattleInput : OskraBattleInputExecutorBase
{
    public override void SetData(PlayerBase ownPlayer, BattleController controller)
    {
        base.SetData(ownPlayer, controller);
        handler = new PlayerInputHandlerBase(this);
    }
}
