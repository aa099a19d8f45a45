/*
 * Turns parts from the link into handled messages in two stages. The listener methods join parts
 * in a table and queue a closure once a message is complete. DecodeAndFlushAllIncoming later runs
 * the closures in order: they decode the text, update the login state for a response, and run the
 * callbacks before the controller. On a network link the stages run on different threads, with the
 * incoming queue between them; otherwise Pump runs both in turn.
 */
using Engine;
using Relay;

namespace ZarnGame.Client;

public partial class MorviaRelayClient
{
    private readonly DataPartTable responseParts = new();
    private readonly DataPartTable eventParts = new();

    /// <summary>Work for the decode thread, in order of arrival: complete messages and the report of a lost connection.</summary>
    private readonly MessageQueue<Action> incoming = new();

    void ILinkListener.OnResponsePart(MessagePart part)
    {
        // Parts with an unknown code are dropped before they reach the table. Decoding is left to
        // the closure, so a body that cannot be decoded costs one message, not the connection.
        if (OperationClient.ResponseTypes.ContainsKey(part.Code) && Collect(responseParts, part, (RelayOperationCode)part.Code) is { } text)
            Enqueue(() => HandleResponse(OperationClient.DecodeResponse(part.Code, part.Id, text) ?? throw Malformed((RelayOperationCode)part.Code)));
    }

    void ILinkListener.OnEventPart(MessagePart part)
    {
        if (OperationClient.EventTypes.ContainsKey(part.Code) && Collect(eventParts, part, (RelayEventCode)part.Code) is { } text)
            Enqueue(() => HandleEvent(OperationClient.DecodeEvent(part.Code, part.Id, text) ?? throw Malformed((RelayEventCode)part.Code)));
    }

    /// <summary>A failure loses only the message that caused it.</summary>
    internal void DecodeAndFlushAllIncoming()
    {
        // An entry leaves the queue only once it is handled, so that IsWaiting has no gap.
        for (; incoming.TryPeek(out var handle); incoming.TryDequeue(out _))
        {
            try
            {
                handle();
            }
            catch (Exception failure)
            {
                Log.Error($"A message from the server was lost: {failure}");
            }
        }
    }

    private static InvalidDataException Malformed(Enum code) => new($"The body of {code} cannot be decoded");

    /// <summary>The message's text if this part completes it.</summary>
    private string? Collect(DataPartTable table, MessagePart part, Enum code)
    {
        controller.Trace.lastResponse.Add($"{code}({part.Index})({part.IsLast})");
        // The throw leaves the listener call, and Service, which catches it, reports the
        // connection as lost.
        return table.TryInsert(part.Id, part.Code, part.Data, part.Index, part.IsLast, out string? text)
            ? text
            : throw new ServerConnectionException($"Part {part.Index} of {code} breaks the limits of a message");
    }

    private void Enqueue(Action handle)
    {
        incoming.Enqueue(handle);
        // An in-process link has no threads to wake; Pump drains the queue instead.
        threads?.WakeDecoder();
    }

    private void HandleResponse(ResponseBase response)
    {
        controller.Trace.Record(response);
        if (response is FailSequenceResponse range)
        {
            Resend(range);
            return;
        }

        var request = unanswered.Receive(response);
        if (response is VersionCheckResponse { Result: VersionCheckResultCode.Succeed }) Advance(RelayClientState.VersionChecked);
        if (response is LogInResponse or LoginServantResponse or BackstageLoginResponse && response.ResultCode.IsGeneralSuccsess())
        {
            loginData = (response as LogInResponse)?.loginData
                ?? (response as LoginServantResponse)?.loginData
                ?? (response as BackstageLoginResponse)?.loginData;
            // Must come before Advance, which sends the queue. Unless the answer is a
            // LogInResponse with knowsRequestSession, a queued request that was sent before is
            // withdrawn, while one never sent stays and goes out.
            if (response is not LogInResponse { knowsRequestSession: true }) WithdrawSentBefore();
            Advance(RelayClientState.LoggedIn);
        }
        RunCallbacks(response);
        controller.ResponseCallBack(response, request, this);
    }

    private void HandleEvent(EventBase incomeEvent)
    {
        controller.Trace.Record(incomeEvent);
        RunCallbacks(incomeEvent);
        controller.EventCallBack(incomeEvent, this);
    }
}
