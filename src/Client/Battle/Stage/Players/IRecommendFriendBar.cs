using Engine;

namespace ZarnGame;

/// <summary>In battles behind the lobby: who plays there, and a way to make friends with him.</summary>
public interface IRecommendFriendBar
{
    void SetEnable(bool isEnabled);

    void InitRecomendFriendBar(PlayerBase player, Transform anchorPoint, bool isSelf);
}
