namespace ZarnGame.Client;

/// <summary>The recorded turns as a list with the players' faces, opened from the controls.</summary>
public class ReplayTurnDropdown : ReplayPanelTimeLine
{
    public bool isShow => Object.Active;

    public override void Init(ReplayTurnIndex turns, IReadOnlyList<PlayerBase> players, Action<int, int> jump)
    {
        base.Init(turns, players, jump);
        foreach (var view in turnObjectList) view.sides.ShowPlayers(players);
    }

    public void Hide() => Object.Active = false;
}
