using Engine;

namespace ZarnGame;

/// <summary>In demonstration battles behind the lobby: shows a player, with a button to befriend them.</summary>
public interface IRecommendFriendBar
{
    void SetEnable(bool isEnabled);

    void InitRecomendFriendBar(PlayerBase player, Transform anchorPoint, bool isSelf);
}
