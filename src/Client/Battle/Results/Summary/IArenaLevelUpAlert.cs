namespace ZarnGame.Client;

/// <summary>The popup that celebrates a newly reached arena on the way from the result to the lobby.</summary>
public interface IArenaLevelUpAlert
{
    void Init(int beforeELO, int afterELO, Action onOk, Action onLeave);

    void StartAnim();

    /// <summary>Opens the new arena's information; closing it runs the leave callback.</summary>
    void AfterAirplaneShowOver();
}
