using Engine;

namespace ZarnGame.Client;

/// <summary>The lobby's friends button, which also tells how many of them are online.</summary>
public class ButtonAnimationComponent_Friend : ButtonAnimationComponent_WithLevel
{
    [Part] public Text txtOnlineCount = null!;
    [Part] private SceneObject onlineLabel = null!;

    public void ShowOnlineCount(PlayerData player)
    {
        txtOnlineCount.Content = $"{player.OnlineFriendCount}";
        SetActiveByHaveFriend(player.friendStatus?.Count > 0);
    }

    public void SetActiveByHaveFriend(bool hasFriends) => onlineLabel.Active = hasFriends;
}
