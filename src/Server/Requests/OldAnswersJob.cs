/*
 * Once a day, starts the removal of stored answers past their keeping time.
 */
namespace ZarnGame.Server;

public sealed class OldAnswersJob() : DailyJob(TimeSpan.FromHours(4))
{
    public override void Settle(DateTime due) => Get<LatestAnswers>().ForgetOld();
}
