namespace ZarnGame.Client;

/// <summary>The recorded turns as a list with the players' faces, opened from the controls.</summary>
public class ReplayTurnDropdown : ReplayPanelTimeLine
{
    public bool isShow => Object.Active;

    public void Init(ReplayTurnIndex turns, IReadOnlyList<PlayerBase> players, Action<int, int> jump)
    {
        Init(turns, jump);
        foreach (var (slot, button) in turnObjectList.SelectMany(static view => view.sides.Index())) button.SetPlayer(players[slot]);
    }

    public void Hide() => Object.Active = false;
}
