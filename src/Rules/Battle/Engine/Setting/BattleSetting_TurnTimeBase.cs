namespace ZarnGame;

/// <summary>Decides how long a player's turn lasts. Only the authority computes it; the other sides receive the result.</summary>
public abstract class BattleSetting_TurnTimeBase
{
    /// <returns>Seconds.</returns>
    public virtual float Compute(PlayerBase player) => GameDefinitions.Instance.PLAYER_ACTION_TIME_SERVER;

    /// <summary>Whether the server may act for a player whose time is up.</summary>
    public virtual bool AllowServerForceAction() => true;
}
