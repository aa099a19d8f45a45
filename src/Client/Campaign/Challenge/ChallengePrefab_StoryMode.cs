/*
 * Fills the challenge entry that leads to the story map and shows the player's story permissions
 * on it. SetData lets the base class fill its part first, then writes the count and picks one of
 * two areas. The red hint comes from HasNews, and Open shows PvEStoryModePanel.
 */
using Engine;

namespace ZarnGame.Client;

public class ChallengePrefab_StoryMode : ChallengePrefabBase
{
    [Part] public SceneObject areaHasPermissionCount = null!;
    [Part] public SceneObject areaNoPermissionCount = null!;
    [Part] public Text txtPermissionTime = null!;

    /// <summary>Whether the story has a new stage, for a player who has fought at all.</summary>
    public static bool HasNews => Player.playerDBEntity?.TotalPlayCount >= GameDefinitions.Instance.m_TUTORIAL_SHOW_STORY_MODE_RED_HINT_PLAY_COUNT
        && PvEStoryModePanel.CheckHasUnlockNewStages();

    public override int Order => 10;

    public override bool isShowNewTag => false;

    public override bool isShowRedHint => HasNews;

    protected override string TextPrefix => "Story";

    public override void SetData()
    {
        base.SetData();
        txtPermissionTime.Content = StoryPermissions.CountText;
        // The two tests split at one permission: a count of 0 shows the second area, 1 or more the
        // first.
        areaHasPermissionCount.Active = StoryPermissions.Count > 0;
        areaNoPermissionCount.Active = StoryPermissions.Count < 1;
    }

    protected override void Open() => Screens.ShowPanel<PvEStoryModePanel>();
}
