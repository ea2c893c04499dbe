/*
 * Declares no members, so implementing it only marks a type.
 */
namespace Vardeen.Net;

public interface IMessageHandler
{
}
