namespace ZarnGame;

/// <summary>
/// Something a player does with their account. The client checks it before it asks the server and carries it out on
/// its own copy once the server has agreed; the server does the same on its records. One object serves one action.
/// </summary>
public abstract class GameOPBase
{
    /// <summary>How the last <see cref="execute"/> went.</summary>
    public GameOPResultCode result;
    public int playerId;

    /// <summary>Checks the operation against the records; returns the first reason for refusal, or a success.</summary>
    public virtual GameOPResultCode check(PlayerData playerData) => GameOPResultCode.NotExcute;

    /// <summary>Checks once more and changes the records only then.</summary>
    public virtual GameOPResultCode execute(PlayerData playerData)
    {
        result = check(playerData);
        if (result.IsGeneralSuccsess()) Apply(playerData);
        return result;
    }

    /// <summary>
    /// Applies what the last successful check found, without checking again. The client uses it when the server has agreed to what depends on the
    /// time: a countdown or an event may have ended while the answer was on its way.
    /// </summary>
    public void ApplyAsChecked(PlayerData playerData) => Apply(playerData);

    /// <summary>The change itself; the check has just passed.</summary>
    protected virtual void Apply(PlayerData playerData) { }

    /// <summary>For records that belong to the player.</summary>
    protected static string KeyOf(PlayerData playerData) => playerData.playerDBEntity?.PlayerKey ?? "";
}
