/*
 * Runs the operation with the requested hour, which the answer repeats even if the operation
 * refuses.
 */
namespace ZarnGame.Server;

public sealed class Test_HourPassHandler : RequestHandler<Test_HourPassRequest, Test_HourPassResponse>
{
    protected override GameOPResultCode Handle(Test_HourPassRequest request, Test_HourPassResponse response, Account sender) =>
        new Test_HourPassGOP(response.hour = request.hour).execute(sender.Data);
}
