/*
 * Tells two transports apart: UDP is 0, the default, and TCP 1.
 */
namespace ZarnGame;

public enum EProtocolType
{
    UDP,
    TCP,
}
