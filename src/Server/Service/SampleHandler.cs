/*
 * Takes sum and result code from the operation after it has executed; a code that isn't a success
 * undoes its changes.
 */
namespace ZarnGame.Server;

public sealed class SampleHandler : RequestHandler<SampleRequest, SampleResponse>
{
    protected override GameOPResultCode Handle(SampleRequest request, SampleResponse response, Account sender)
    {
        var sum = new SampleGOP(request.NumberOne, request.NumberTwo);
        sum.execute(sender.Data);
        response.PlusResult = sum.plusResult;
        return sum.result;
    }
}
