namespace ZarnGame.Client;

/// <summary>One reward of the mail that the next party level brings.</summary>
public class MultiplayerArenaLevelupRewardUI : SingleRewardInMailPanel
{
    public void Init(MailRewardExcelEntity row, bool hasReceived) => Init(new MailRewardDBEntity(row), hasReceived);
}
