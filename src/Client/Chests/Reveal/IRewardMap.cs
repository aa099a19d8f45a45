namespace ZarnGame;

/// <summary>The board on which a chest of the cycle earns one bonus move.</summary>
public interface IRewardMap
{
    /// <summary>Whether the player may make the move for this chest.</summary>
    GameOPResultCode Check(int chestKey);

    /// <summary>The reward tiles that one throw can reach from where the player stands.</summary>
    IReadOnlyList<MapSlotEffect_RewardMapBase> GetNextPossibleMove();

    /// <summary>Sends the move, applies its rewards and then calls back.</summary>
    void Move(int chestKey, EAdHandleResultType adResult, RewardedAdRecordDBEntity? adRecord, bool isRewarded, Action<PlayerRewardMapMoveResponse> callback);
}
