namespace ZarnGame.Server;

/// <summary>Delivers mail. It is stored in the receiver's account, so they may be offline. Computer accounts get none.</summary>
public sealed class PostOffice : ServerService
{
    /// <summary>Sends a row of <see cref="MailTemplateExcelEntity"/> with its rewards.</summary>
    /// <param name="extraRewards">They follow the template's own. One whose arena level is 0 gets the receiver's.</param>
    /// <param name="arguments">They fill {0}, {1} … of title and content.</param>
    public void Send(string playerKey, string templateId, IEnumerable<MailRewardDBEntity>? extraRewards = null, params string[] arguments)
    {
        var template = MailTemplateExcelManager.Instance.GetDataByID(templateId) ?? throw new KeyNotFoundException($"There is no mail template {templateId}.");
        var mail = template.Compose(arguments);
        mail.receivers = [playerKey];
        mail.rewardToSend.AddRange(extraRewards ?? []);
        Send(mail);
    }

    /// <summary>Sends a template with rows of <see cref="RewardContentExcelEntity"/> attached; unknown ids are skipped.</summary>
    public void SendRewards(string playerKey, string templateId, IEnumerable<string> contentIds, params string[] arguments) =>
        Send(playerKey, templateId, RewardsOf(contentIds), arguments);

    /// <summary>The rows of <see cref="RewardContentExcelEntity"/> as a mail carries them; unknown ids are skipped.</summary>
    public static IEnumerable<MailRewardDBEntity> RewardsOf(IEnumerable<string> contentIds) =>
        contentIds.SelectMany(static id => MissionRewardFunction.GetMailRewardsByContent(RewardContentExcelManager.Instance.GetDataByID(id), 0));

    /// <returns>The mails that were delivered; unknown receivers are skipped.</returns>
    public List<MailDBEntity> Send(SendMailData data)
    {
        List<MailDBEntity> delivered = [];
        foreach (var (index, receiverKey) in data.receivers.Index())
        {
            if (Accounts.Peek(receiverKey) is not { IsComputer: false }) continue;
            var receiver = Accounts[receiverKey];
            var mail = new MailDBEntity { Key = checked((int)Get<CounterTable>().Next("mails")) };
            mail.ConstructEntityFromMailDataWithForceArenaLv(data, index, receiver.Player.ArenaLV);
            foreach (var (place, reward) in mail.RewardListInMail.Index())
                reward.Key = place + 1;
            receiver.Data.AddMail(mail);
            delivered.Add(mail);
            Server.Send(receiverKey, new ReceiveMailEvent(GameOPResultCode.Success, mail));
        }
        return delivered;
    }
}
