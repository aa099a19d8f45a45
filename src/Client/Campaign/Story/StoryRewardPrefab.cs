namespace ZarnGame.Client;

/// <summary>The reward of a story stage. It is drawn by the same <see cref="RewardWidgets"/> as all others.</summary>
public class StoryRewardPrefab : MissionRewardItem;
