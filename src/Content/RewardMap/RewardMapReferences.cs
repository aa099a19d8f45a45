namespace ZarnGame.Content;

internal sealed class RewardMapReferences : IContentReferences
{
    public void Check(ReferenceChecker check) => check.Each<GameModeExcelEntity>(mode => check.Require(
        mode.gameMode != EGameMode.AdRewardGame || mode.mapIds.Count == 1,
        "the reward map needs exactly one board: the offer, the server and the game each look it up"));
}
