namespace ZarnGame.Client;

/// <summary>The versus screen of a replay of two players.</summary>
public class PreBattlePopupNewForReplay : PreBattlePopupNew;
