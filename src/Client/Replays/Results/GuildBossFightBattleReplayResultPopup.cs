namespace ZarnGame;

/// <summary>Closes the replay of a union's boss fight.</summary>
public class GuildBossFightBattleReplayResultPopup : ReplayResultPopup;
