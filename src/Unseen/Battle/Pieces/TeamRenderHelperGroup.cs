namespace ZarnGame.Unseen;

/// <summary>Passes the side on to several helpers, one after the other.</summary>
public class TeamRenderHelperGroup : TeamRenderHelper
{
    public TeamRenderHelper[] _helpers = [];

    public override async Task SetTeam(TeamType type)
    {
        foreach (var helper in _helpers) await helper.SetTeam(type);
    }

    /// <summary>For authors of templates: takes all helpers below.</summary>
    public void QuickSet() =>
        _helpers = [.. Object.GetComponentsInChildren<TeamRenderHelper>(includeInactive: true).Where(helper => !ReferenceEquals(helper, this))];
}
